// In a browser the gesture system comes with the first screen that needs it.
