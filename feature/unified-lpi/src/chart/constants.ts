import { Palette } from '@tessel/theme';
import { Dimensions } from 'react-native';

export const CHART_HEIGHT = 236;
export const CHART_WIDTH_PERCENTAGE = 1;
export const CHART_WIDTH = Dimensions.get('window').width;
export const GRID_TOP = 8;
export const GRID_BOTTOM = 16;
export const X_AXIS_OFFSET = 8;
export const Y_AXIS_CONFIG = { MIN: 500, MAX: 1500, INTERVAL: 250 };
export const X_AXIS_MARK_LINE_INTERVAL = 7;

export const TOOLTIP_CONFIG = {
  MAX_WIDTH: 250,
  MIN_WIDTH: 200,
  HEIGHT: 150,
  OFFSET_X: 10,
  OFFSET_Y: 10,
  ARROW_SIZE: 8,
};

export const CHART_STYLING = {
  SYMBOL_SIZE: 8,
  SYMBOL_SIZE_HIGHLIGHT: 10,
  ZIPPON_BAR_WIDTH: 2,
  PROMOTED_BAR_WIDTH: 10,
  LINE_WIDTH: 2,
};

export const CHART_COLORS = {
  LINE: Palette.blue[50],
  LINE_SHADOW: '#144386',
  AREA: 'rgba(0, 113, 234, 0.3)',
  HIGHLIGHT_BORDER: Palette.blue[50],
  HIGHLIGHT_BACKGROUND: Palette.gray[0],
  AXIS_LABEL: Palette.gray[40],
  SPLIT_LINE: Palette.gray[10],
  ZIPPON_PRO_START: Palette.purple[50],
  ZIPPON_START: Palette.purple[50],
  PROMOTED_START: Palette.gold[30],
  GRADIENT_END: Palette.gray[0],
};
