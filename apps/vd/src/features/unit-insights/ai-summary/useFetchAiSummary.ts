/*
 * Keeps a SummaryWriter at work for the home or project on show and gives its latest outcome to
 * the component. An effect starts the writer once the trends are in and types are asked for; when
 * the subject changes, its cleanup stops the old writer before a new one starts. Each result goes
 * into local state and, by type, into the store.
 */
import { useStore } from '@vd/domain/useStore';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { useUnitDetails } from '../details/useUnitDetails';
import { unitInsightsDataOf } from '../store/UnitInsightsData';
import { AiSummaryRequestType } from './aiSummaryCodes';
import { SummaryTrendsContext } from './SummaryTrends';
import { type Outcome, SummaryWriter } from './SummaryWriter';
import { summaryRequestOf } from './summaryRequestOf';

const nothing: Outcome = { insights: {} };

/** These are written anew for other rooms, and for rentals. */
const ofChosenHomes: readonly AiSummaryRequestType[] = [
  AiSummaryRequestType.ProjectPastTransactions,
  AiSummaryRequestType.ProjectRecentlyTransacted,
];

/** Has summaries written of the home or project on show. For observing components. */
export function useFetchAiSummary(types: readonly AiSummaryRequestType[]) {
  const app = useStore();
  const store = unitInsightsDataOf(app);
  const { unitAddress, planningArea, neighborhood, propertyIdVando } = useUnitDetails();
  const areTrendsIn = useContext(SummaryTrendsContext);
  const [outcome, setOutcome] = useState(nothing);
  const { intentType, projectInsightsBedBath } = store;

  // As an effect event this reads the latest address, types and store without making them reasons
  // to start over.
  const write = useEffectEvent(() => {
    const place = {
      unitNumber: unitAddress.trim() || 'Unknown Unit',
      location: (planningArea || neighborhood || 'Singapore').trim(),
    };
    // The writer gets a function, so the request is made from the store as it is when asked, and
    // is held back while isLoadingHalden is set.
    const writer = new SummaryWriter(
      app.auth,
      () => (store.isLoadingHalden ? undefined : summaryRequestOf(types, store, place)),
      (result) => {
        setOutcome(result);
        // The points of a type are kept as one text with a line for each.
        for (const [type, points] of Object.entries(result.insights)) {
          store.setAiSummary(points.join('\n'), type);
        }
      },
    );
    return () => writer.stop();
  });

  // Intent and rooms count only where a chosen type depends on them; otherwise a change of them
  // would restart the writing for nothing.
  const homes = types.some((type) => ofChosenHomes.includes(type))
    ? [intentType, projectInsightsBedBath.bed, projectInsightsBedBath.bath]
    : [];
  // A string is compared by its value, so a new array with the same types does not start the
  // effect again.
  const subject = JSON.stringify([types, propertyIdVando, unitAddress, homes]);
  const isWanted = types.length > 0 && areTrendsIn;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject has a summary of its own
  useEffect(() => {
    // Clears the last subject's outcome even when nothing new is to be written.
    setOutcome(nothing);
    return isWanted ? write() : undefined;
  }, [subject, isWanted]);

  return outcome;
}
