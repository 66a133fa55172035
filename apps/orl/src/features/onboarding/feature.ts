/*
 * Makes the onboarding known as a feature with texts but no pages.
 */
import type { Feature } from '@orl/base/navigation/Feature';
import { onboardingTexts } from './texts';

export const onboarding: Feature = { texts: onboardingTexts };
