export const ButtonType = {
  Bordered: 'bordered',
  BorderedBasic: 'borderedBasic',
  Primary: 'primary',
  Fab: 'fab',
  Round: 'round',
  Textonly: 'textonly',
  Tertiary: 'tertiary',
} as const;

export const ButtonSize = { Small: 'small', Large: 'large' } as const;
