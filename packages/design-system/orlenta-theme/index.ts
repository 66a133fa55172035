export * from './orlentaTheme';
