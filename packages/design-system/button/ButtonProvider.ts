import { createContext, useContext } from 'react';

export type ButtonType = 'primary' | 'secondary' | 'tertiary' | 'light' | 'dark' | 'link';

export type ButtonState = {
  type: ButtonType;
  disabled: boolean;
  small: boolean;
  loading: boolean;
};

const ButtonContext = createContext<ButtonState>({
  type: 'primary',
  disabled: false,
  small: false,
  loading: false,
});

export const ButtonProvider = ButtonContext.Provider;

/** What the button around a part is like. */
export const useButton = () => useContext(ButtonContext);
