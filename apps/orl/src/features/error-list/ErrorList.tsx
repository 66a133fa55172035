import { DeepLinkHandler } from '@orl/base/links/DeepLinkHandler';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Pieces } from '@orl/base/theme/Pieces';
import { Tones } from '@orl/base/theme/Tones';
import { Button } from '@orl/kit/Button';
import { Divider } from '@orl/kit/Divider';
import { Header } from '@orl/kit/Header';
import { Icon } from '@orl/kit/icon/Icon';
import { RootView } from '@orl/kit/RootView';
import { Text } from '@orl/kit/Text';
import { Image } from '@tessel/image';
import { FlatList, StyleSheet, View } from 'react-native';

interface FailedItem {
  id: string | number;
  title?: string;
  description?: string;
  thumbnailUrl?: string;
}

interface Params {
  data: FailedItem[];
  headerTitle: string;
  headerDescription: string;
  actionButtonLabel: string;
  /** The items are listings that lost quality, and not failures. */
  degradedListing?: boolean;
  onDismissList: () => void;
}

interface Props {
  navigation: { goBack: () => void };
  route: { params: Params };
}

/** What an operation on several items could not be done with. */
export function ErrorList({ navigation, route }: Props) {
  const {
    data,
    headerTitle,
    headerDescription,
    actionButtonLabel,
    degradedListing,
    onDismissList,
  } = route.params;

  function dismiss() {
    onDismissList();
    navigation.goBack();
  }

  return (
    <RootView enforcedBottomInset style={Pieces.screen}>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <Header navigation={navigation} headerLeftIcon="close" headerLeftOnPress={dismiss} />
      <FlatList
        data={data}
        keyExtractor={(_, position) => String(position)}
        ListHeaderComponent={
          <>
            <View style={styles.header}>
              <View style={styles.heading}>
                {!degradedListing && (
                  <Icon iconName="exclamation_circle_outline" style={styles.warning} />
                )}
                <Text role="heading" style={styles.title}>
                  {headerTitle}
                </Text>
              </View>
              <Text style={styles.description}>{headerDescription}</Text>
            </View>
            <Divider />
          </>
        }
        renderItem={({ item: { id, title, description, thumbnailUrl } }) => (
          <View style={styles.item}>
            <Image source={{ uri: thumbnailUrl }} style={styles.picture} />
            <View style={styles.column}>
              <Text style={styles.itemTitle}>{title ? `${title} | ${id}` : id}</Text>
              {!degradedListing && (
                <Text numberOfLines={4} style={styles.reason}>
                  {description}
                </Text>
              )}
            </View>
          </View>
        )}
      />
      <View style={styles.footer}>
        <Button.Outlined title={actionButtonLabel} onPress={dismiss} style={styles.button} />
      </View>
    </RootView>
  );
}

const styles = StyleSheet.create({
  header: { padding: 16, gap: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  warning: { fontSize: 16, color: Colors.error },
  title: { ...Fonts.weight700_18, color: Tones.ink, flexShrink: 1 },
  description: { ...Fonts.weight300_16, color: Tones.ink2, lineHeight: 24 },
  item: { flexDirection: 'row', gap: 16, padding: 16 },
  picture: { width: 94, height: 70 },
  column: { flex: 1, gap: 4 },
  itemTitle: { ...Fonts.weight500_16, color: Tones.ink },
  reason: { ...Fonts.weight300_12, color: Tones.ink2 },
  footer: { height: 70, padding: 10, borderTopWidth: 1, borderTopColor: Tones.line },
  button: { borderColor: Tones.ink, backgroundColor: Colors.white },
});
