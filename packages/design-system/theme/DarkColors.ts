import type { Colors } from './BaseColors';
import { Palette } from './Palette';

const { gray, red, teal, purple, orange, blue, green, gold, transparent } = Palette;

// White text and the black surface both read on these two.
const accent = '#DA3545';
const pale = '#6C7680';
const positive = '#007A45';

/** The base colours turned for the night. Strong fills keep their white text. */
export const DarkColors: Colors = {
  surface: '#000000',
  text: {
    active: { primary: gray[10], secondary: gray[20], tertiary: gray[0], quaternary: red[20] },
    inactive: { primary: gray[30], secondary: gray[30], tertiary: gray[30] },
    neutral: { primary: gray[30] },
    static: { primary: gray[0], secondary: gray[90] },
    focus: { primary: red[30] },
    success: { primary: green[20], secondary: gray[0], tertiary: green[20] },
    error: { primary: red[20], secondary: gray[0], tertiary: red[20] },
    warning: { primary: orange[20], tertiary: orange[20] },
    brand: { teal: teal[40] },
  },
  fill: {
    overlay: transparent.black[40],
    active: { primary: accent, secondary: '#3A1217', tertiary: pale },
    inactive: { primary: gray[80], secondary: gray[20], tertiary: gray[70] },
    neutral: { primary: gray[80], secondary: gray[90], tertiary: gray[70], quaternary: gray[60] },
    static: { primary: gray[0], secondary: gray[90] },
    hover: {
      primary: transparent.white[20],
      secondary: transparent.white[10],
      primaryBlack: transparent.white[20],
      secondaryBlack: transparent.white[10],
    },
    pressed: { primary: transparent.white[20] },
    success: { primary: positive, secondary: green[80] },
    error: { primary: red[60], secondary: red[90] },
    warning: { primary: orange[50], secondary: orange[80] },
    brand: {
      blue: blue[60],
      green: green[60],
      lightteal: teal[80],
      purple: purple[40],
      teal: teal[60],
    },
    transparency: {
      primary: transparent.white[20],
      secondary: transparent.black[10],
      primaryBlack: transparent.black[30],
      primaryWhite: transparent.black[40],
    },
    charts: {
      blue: blue[40],
      lightblue: blue[30],
      lighterblue: blue[20],
      gold: gold[40],
      lightgold: gold[30],
      lightergold: gold[20],
      gray: gray[40],
      lightgray: gray[30],
      lightergray: gray[20],
      orange: orange[40],
      lightorange: orange[30],
      lighterorange: orange[20],
      purple: purple[40],
      lightpurple: purple[30],
      lighterpurple: purple[20],
    },
  },
  border: {
    active: {
      primary: gray[40],
      secondary: gray[60],
      tertiary: gray[10],
      quaternary: accent,
      quinary: gray[70],
    },
    inactive: { primary: gray[60], secondary: gray[70] },
    neutral: { primary: gray[40], secondary: '#7A2A33' },
    static: { primary: gray[0], secondary: gray[90] },
    success: { primary: green[50], tertiary: green[50] },
    error: { primary: red[30], tertiary: red[30] },
    warning: { primary: orange[30], tertiary: orange[30] },
    brand: { blue: blue[30], red: accent, teal: teal[40] },
  },
  icon: {
    active: { primary: gray[10], secondary: gray[30], tertiary: gray[0] },
    inactive: { primary: gray[40], secondary: gray[40], tertiary: gray[50] },
    neutral: { primary: gray[30] },
    static: { primary: gray[0], secondary: gray[90] },
    success: { primary: green[50], tertiary: green[20] },
    error: { primary: red[30], tertiary: red[20] },
    warning: { primary: orange[30], tertiary: orange[20] },
    brand: { gold: gold[30], green: green[50], orl: blue[30], red: accent, teal: teal[40] },
  },
};
