export const CANVASSER_WELCOME_SCREEN = 'CanvasserWelcomeScreen';
export const CANVASSER_FILTER_SCREEN = 'CanvasserFilterScreen';
export const CANVASSER_SEARCH_SCREEN = 'CanvasserSearchScreen';
export const CANVASSER_SEARCH_RESULT_SCREEN = 'CanvasserSearchResultScreen';
