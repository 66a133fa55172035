import { CloudflareFailure, ConnectionFailure } from '@core/http';
import { failure } from '@core/result';
import { atom } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from './LoadingIndicator';
import { NoResults as NoResultsView } from './NoResults';
import { ResultLoader } from './ResultLoader';
import { ResultLoadingIndicator } from './ResultLoadingIndicator';

const offline = atom(failure(new ConnectionFailure()));
const blocked = atom(
  failure(
    new CloudflareFailure({
      status: 403,
      headers: new Headers({ 'cf-ray': '8f2b6c1d9e0a4f37-SIN' }),
      text: '',
    }),
  ),
);

export const LostConnection = () => <ResultLoader atom={offline} />;
export const Blocked = () => <ResultLoader atom={blocked} />;
export const NoResults = () => <NoResultsView />;

export const Loading = () => (
  <View style={styles.row}>
    <ResultLoadingIndicator />
    <LoadingIndicator />
    <LoadingIndicator message="Saving" />
    <LoadingIndicator message="Saving" mode="light" />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 16 } });
