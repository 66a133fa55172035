import { Button, Text } from '@orl/kit';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { AnnouncementRecord, AnnouncementType } from '../data/DashboardData';
import { AnnouncementItem } from './AnnouncementItem';
import { getAnnouncementIcon } from './getAnnouncementIcon';

interface Props {
  announcements?: (AnnouncementRecord | null)[] | null;
  announcementTypes?: AnnouncementType[];
}

/** The latest announcements, and the way to all of them. */
export function Announcement({ announcements, announcementTypes }: Props) {
  const navigation = useNavigation<{ navigate: (name: string, params: object) => void }>();
  const openAll = () =>
    navigation.navigate('AnnouncementList', { title: 'Announcements', announcementTypes });

  return (
    <>
      <Text role="heading" style={styles.title}>
        {t('dashboard_annoucement')}
      </Text>
      {announcements?.map(
        (announcement) =>
          announcement && (
            <AnnouncementItem
              key={announcement.id}
              {...announcement}
              announcementIcon={getAnnouncementIcon(announcementTypes, announcement.typeCode)}
            />
          ),
      )}
      <Button
        title={t('dashboard_view_all')}
        onPress={openAll}
        style={styles.button}
        textStyle={styles.link}
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...Fonts.weight700_18, color: Colors.text, marginTop: 24, marginHorizontal: 16 },
  button: { alignSelf: 'flex-start', marginHorizontal: 16, marginVertical: 8 },
  link: { ...Fonts.weight500_16, color: Colors.tintColor, lineHeight: 24 },
});
