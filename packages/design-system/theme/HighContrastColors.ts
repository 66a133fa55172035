import { BaseColors, type Colors } from './BaseColors';
import { Palette } from './Palette';

const { gray, red, teal, purple, orange, blue, green, gold, transparent } = Palette;

const accent = red[70];

/** Black and the darkest tones on white, every edge drawn. */
export const HighContrastColors: Colors = {
  surface: gray[0],
  text: {
    active: { primary: gray[100], secondary: gray[80], tertiary: gray[0], quaternary: accent },
    inactive: { primary: gray[60], secondary: gray[60], tertiary: gray[60] },
    neutral: { primary: gray[60] },
    static: { primary: gray[0], secondary: gray[100] },
    focus: { primary: accent },
    success: { primary: green[70], secondary: gray[0], tertiary: green[80] },
    error: { primary: red[70], secondary: gray[0], tertiary: red[70] },
    warning: { primary: orange[70], tertiary: orange[70] },
    brand: { teal: teal[70] },
  },
  fill: {
    overlay: 'rgba(0,0,0,0.80)',
    active: { primary: accent, secondary: red[10], tertiary: gray[100] },
    inactive: { primary: gray[10], secondary: gray[60], tertiary: gray[20] },
    neutral: { primary: gray[10], secondary: gray[0], tertiary: gray[20], quaternary: gray[90] },
    static: { primary: gray[0], secondary: gray[100] },
    hover: {
      primary: transparent.black[20],
      secondary: transparent.black[10],
      primaryBlack: transparent.black[20],
      secondaryBlack: transparent.black[10],
    },
    pressed: { primary: transparent.black[30] },
    success: { primary: green[70], secondary: green[10] },
    error: { primary: red[70], secondary: red[10] },
    warning: { primary: orange[60], secondary: orange[10] },
    brand: {
      blue: blue[70],
      green: green[70],
      lightteal: teal[10],
      purple: purple[60],
      teal: teal[70],
    },
    transparency: BaseColors.fill.transparency,
    charts: {
      blue: blue[60],
      lightblue: blue[40],
      lighterblue: blue[30],
      gold: gold[60],
      lightgold: gold[40],
      lightergold: gold[30],
      gray: gray[60],
      lightgray: gray[40],
      lightergray: gray[30],
      orange: orange[50],
      lightorange: orange[40],
      lighterorange: orange[30],
      purple: purple[60],
      lightpurple: purple[40],
      lighterpurple: purple[30],
    },
  },
  border: {
    active: {
      primary: gray[60],
      secondary: gray[50],
      tertiary: gray[100],
      quaternary: red[80],
      quinary: gray[50],
    },
    inactive: { primary: gray[40], secondary: gray[40] },
    neutral: { primary: gray[60], secondary: accent },
    static: { primary: gray[0], secondary: gray[100] },
    success: { primary: green[70], tertiary: green[80] },
    error: { primary: red[70], tertiary: red[70] },
    warning: { primary: orange[60], tertiary: orange[70] },
    brand: { blue: blue[70], red: accent, teal: teal[70] },
  },
  icon: {
    active: { primary: gray[100], secondary: gray[60], tertiary: gray[0] },
    inactive: { primary: gray[50], secondary: gray[50], tertiary: gray[40] },
    neutral: { primary: gray[60] },
    static: { primary: gray[0], secondary: gray[100] },
    success: { primary: green[70], tertiary: green[80] },
    error: { primary: red[70], tertiary: red[70] },
    warning: { primary: orange[60], tertiary: orange[70] },
    brand: { gold: gold[40], green: green[70], orl: blue[60], red: accent, teal: teal[70] },
  },
};
