import { type Ref, useCallback, useEffect, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type VerifiedAgentCardProps,
  VerifiedAgentCardWithModal,
} from './card/VerifiedAgentCardWithModal';
import { useVerifiedAgent } from './data/useVerifiedAgent';

export interface VerifiedAgentHandle {
  /** Asks again how the verification stands. */
  refresh: () => void;
}

interface Props extends VerifiedAgentCardProps {
  agentId: string;
  brand: string;
  /** The name of the country. */
  agentCountry: string;
  ref?: Ref<VerifiedAgentHandle>;
}

/** How the agent's verification stands. Nothing while that is not known. */
export function VerifiedAgent({ agentId, brand, agentCountry, ref, ...card }: Props) {
  const { kycData, fetchKycData } = useVerifiedAgent();
  const refresh = useCallback(
    () => fetchKycData({ deskoraId: agentId, brand, agentCountry }),
    [fetchKycData, agentId, brand, agentCountry],
  );
  useImperativeHandle(ref, () => ({ refresh }), [refresh]);
  useEffect(() => {
    if (agentId && brand && agentCountry) refresh();
  }, [refresh, agentId, brand, agentCountry]);

  if (!kycData) return null;
  return (
    <View style={styles.container}>
      <VerifiedAgentCardWithModal {...card} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '100%', paddingTop: 24, paddingHorizontal: 16 },
});
