import type { Feature } from '@orl/base/navigation/Feature';
import { loginTexts } from './texts';

export const login: Feature = { texts: loginTexts };
