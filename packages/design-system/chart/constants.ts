import { Dimensions } from 'react-native';

export const CHART_HEIGHT = 236;
export const CHART_WIDTH = Dimensions.get('window').width;

export const TOOLTIP_CONFIG = { MAX_WIDTH: 250, MIN_WIDTH: 200, OFFSET_X: 10 };
