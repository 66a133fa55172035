/**
 * Holds the wording of the slides and of the permission prompt. `SLIDE_INFO` names the slide keys,
 * so a renamed key must change there too. The tests find the first slide, the prompt and its
 * button by these English values, so a new wording can break them.
 */
export const onboardingTexts = {
  on_boarding_cta_back: 'Back',
  on_boarding_cta_next: 'Next',
  on_boarding_cta_get_started: 'Get started',
  on_boarding_quartzo_repricing_slide_1_title: 'One credit for all upgrades',
  on_boarding_quartzo_repricing_slide_1_desc:
    'Your package now comes with ad credits, which you can spend on any listing.',
  on_boarding_quartzo_repricing_slide_2_title: 'Pay for what you use',
  on_boarding_quartzo_repricing_slide_2_desc:
    'The price of an upgrade depends on the property, and you see it before you confirm.',
  on_boarding_quartzo_repricing_slide_3_title: 'Keep an eye on your credits',
  on_boarding_quartzo_repricing_slide_3_desc:
    'The dashboard shows how many credits are left, and until when they are valid.',

  notification_permission_prompt_title: 'Never miss a lead',
  notification_permission_prompt_description:
    'Allow notifications to hear about a new enquiry as soon as it comes in.',
  notification_permission_prompt_positive_button: 'Open settings',
  notification_permission_prompt_negative_button: 'Not now',
};

type OnboardingTexts = typeof onboardingTexts;
/**
 * Merges the keys into the interface of that module, which makes them known to the type checker;
 * it adds nothing at run time.
 */
declare module '@orl/base/texts/t' {
  interface Texts extends OnboardingTexts {}
}
