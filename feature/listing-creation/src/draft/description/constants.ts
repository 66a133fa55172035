import { OrlLogoOutline, VdLogoOutline } from '@tessel/icons';
import { Platform } from 'react-native';

/** The texts that name the brands. */
export const BRAND_LABEL_KEY = { orl: 'orlenta', vd: 'vandelo' } as const;
export const BRAND_TAB_ICON = { orl: OrlLogoOutline, vd: VdLogoOutline } as const;

export const ViewType = {
  ReferenceNote: 'ReferenceNote',
  AiGeneration: 'AiGeneration',
  PrimaryHeadline: 'PrimaryHeadline',
  PrimaryDescription: 'PrimaryDescription',
  SecondaryHeadline: 'SecondaryHeadline',
  SecondaryDescription: 'SecondaryDescription',
} as const;
export type ViewType = (typeof ViewType)[keyof typeof ViewType];

/** The items of the step, from top to bottom. */
export const VIEWS = Object.values(ViewType);

export const KEYBOARD_OFFSET = 0;
/** Android makes room for the keyboard by itself. */
export const KEYBOARD_AVOIDING_BEHAVIOUR = Platform.select({ ios: 'padding' } as const);
