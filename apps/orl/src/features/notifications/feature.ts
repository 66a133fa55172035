/*
 * Describes the notifications as a feature that contributes its texts.
 */
import type { Feature } from '@orl/base/navigation/Feature';
import { notificationTexts } from './texts';

export const notifications: Feature = { texts: notificationTexts };
