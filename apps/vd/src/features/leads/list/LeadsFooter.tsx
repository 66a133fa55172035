import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Loader } from '@vd/kit/loader';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

/** Tells at the end of the list whether more leads are on the way, or could not be had. */
export const LeadsFooter = observer(() => {
  const { leads } = useStore();
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  if (!leads.isFetchMore && (!leads.fetchInfo.error || leads.data.length === 0)) return null;
  return (
    <View style={{ alignItems: 'center', padding: spacing('x4') }}>
      {leads.isFetchMore ? (
        <Loader />
      ) : (
        <>
          <Text typography="body/xs">{formatMessage({ id: 'lead.more_failed' })}</Text>
          <Button type="link" onPress={() => leads.fetchLeads()}>
            <Button.Text>{formatMessage({ id: 'netinfo.btn.try.again' })}</Button.Text>
          </Button>
        </>
      )}
    </View>
  );
});
