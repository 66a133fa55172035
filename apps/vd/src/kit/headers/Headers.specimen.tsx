import { Icons } from '@vd/base/constants/Icons';
import { StyleSheet, View } from 'react-native';
import { BackButton } from './BackButton';
import { HeaderRightButton } from './HeaderRightButton';
import { Toolbar } from './Toolbar';

export const Buttons = () => (
  <View style={styles.row}>
    <BackButton />
    <BackButton icon={Icons.Close} />
    <BackButton icon={Icons.DotsMore} tintColor="red" />
    <HeaderRightButton />
    <HeaderRightButton title="Save" />
    <HeaderRightButton title="Save" disabled />
  </View>
);

export const Toolbars = () => (
  <>
    <Toolbar headerTitle="Help" />
    <Toolbar headerTitle="How to take photos of a listing that buyers cannot pass by" />
    <Toolbar />
  </>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
