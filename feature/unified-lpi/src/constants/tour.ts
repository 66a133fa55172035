import { type SupportedLocale, SupportedLocales } from './enums';

// Items of the store "unified-lpi".
export const COACHMARK_COMPLETED_KEY = 'coachmark_completed';
export const LPI_ONBOARDING_SEEN_KEY = 'onboarding_seen';

export interface CoachmarkStep {
  titleKey: string;
  actionTextKey: string;
}

/** The health of the listing, its metrics, the graph and the breakdown. */
const steps: CoachmarkStep[] = [
  { titleKey: 'coachmark.health', actionTextKey: 'coachmark.next' },
  { titleKey: 'coachmark.metrics', actionTextKey: 'coachmark.next' },
  { titleKey: 'coachmark.graph', actionTextKey: 'coachmark.next' },
  { titleKey: 'coachmark.breakdown', actionTextKey: 'coachmark.done' },
];

export const COACHMARK_STEPS_CONFIG: Partial<Record<string, CoachmarkStep[]>> = {
  [SupportedLocales.En]: steps,
  [SupportedLocales.Th]: steps,
} satisfies Record<SupportedLocale, CoachmarkStep[]>;

/** What the onboarding sheet says. */
export const STEP_KEYS = [
  { title: 'onboarding.insights.title', description: 'onboarding.insights.description' },
];
