import { useScreenEnd } from '@core/navigation';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { useFocusEffectBackHandler } from '@vd/base/hooks/useBackHandler';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { SvgCancel } from '@vd/kit/artwork/controls/SvgCancel';
import { NavBar } from '@vd/kit/NavBar';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { LeadHistoryList } from './LeadHistoryList';

/** Every time that the enquirer of the open lead has shown interest. */
export const LeadsDetailHistoryInterestScreen = observer(
  ({ navigation }: { navigation: { goBack: () => void } }) => {
    const { data } = useStore().leadsDetailService;
    const { spacing } = useTessel();
    const { formatMessage } = useLocalize();
    useFocusEffectBackHandler(
      useCallback(() => {
        navigation.goBack();
        return true;
      }, [navigation]),
    );

    return (
      <Surface backgroundColor="fill/neutral/secondary" style={styles.screen}>
        <NavBar
          type="title-caption"
          safeArea
          title={formatMessage({ id: 'lead.details.history' })}
          titleTypography="label/l"
          leftIcon={SvgCancel}
          onLeftIconPress={navigation.goBack}
        />
        <FlatList
          data={data?.leadInsights?.interestHistory ?? []}
          renderItem={({ item, index }) => <LeadHistoryList item={item} index={index} />}
          keyExtractor={(_, index) => `lead-history-interest-shown-${index}`}
          bounces={false}
          contentContainerStyle={useScreenEnd({
            paddingHorizontal: spacing('x4'),
            paddingBottom: spacing('x3'),
          })}
        />
      </Surface>
    );
  },
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
