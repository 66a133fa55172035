import { common } from '@orl/base/texts/common';
import { dashboardTexts } from '@orl/features/dashboard/texts';
import { drawerTexts } from '@orl/features/drawer/texts';
import { leadTexts } from '@orl/features/leads/texts';
import { loginTexts } from '@orl/features/login/texts';
import { notificationTexts } from '@orl/features/notifications/texts';
import { onboardingTexts } from '@orl/features/onboarding/texts';
import { profileTexts } from '@orl/features/profile/texts';

/** Every text of the shell by its key. */
export const en = {
  ...common,
  ...dashboardTexts,
  ...drawerTexts,
  ...leadTexts,
  ...loginTexts,
  ...notificationTexts,
  ...onboardingTexts,
  ...profileTexts,
};
