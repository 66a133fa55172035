export * from './alertDialogContext';
export * from './globalSnackbarContext';
export * from './mediaModalContext';
export * from './menuContext';
export * from './storeContext';
export * from './tooltipContext';
