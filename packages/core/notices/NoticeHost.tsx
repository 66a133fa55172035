import { GatewayDestination } from '@core/sheets/GatewayDestination';
import { announce } from '@platform/screen-reader/announce';
import { Alert } from '@tessel/alert';
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmFill } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { Text } from '@tessel/text';
import { Palette, useTessel } from '@tessel/theme';
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { keyOf, type Notice, notices, putAway } from './tell';
import { getNoticeFloor } from './useNoticesAbove';

/** In milliseconds. */
const readingTime = 4_000;
/** Also to decide about another try. */
const answeringTime = 10_000;

/** For messages that a feature draws itself. A sheet does not cover them, and they are no sheet. */
export const MESSAGES = 'MESSAGES';
const Untouched = ({ children }: PropsWithChildren) => children;

/** Where a shell draws what its agent is told: over every screen, and above the tab bar or the buttons. */
export const NoticeHost = () => (
  <>
    <GatewayDestination name={MESSAGES} component={Untouched} />
    <Notices />
  </>
);

const Notices = observer(() => {
  const { bottom } = useSafeAreaInsets();
  const { spacing } = useTessel();
  if (notices.length === 0) return null;
  const floor = Math.max(bottom + barHeight, getNoticeFloor());
  return (
    <View style={[styles.place, { bottom: floor, gap: spacing('x2') }]}>
      {notices.map((notice) => (
        <NoticeBar key={keyOf(notice)} notice={notice} />
      ))}
    </View>
  );
});

/** Of a tab bar, or of the buttons at the foot of a form. */
const barHeight = 88;

export function NoticeBar({ notice }: { notice: Notice }) {
  const { text, strong, isFailure, retry, stays, duration } = notice;
  const { tryAgain, dismiss } = useLabels();
  const color = isFailure ? 'text/error/primary' : 'text/active/tertiary';
  useEffect(() => announce(text), [text]);
  useEffect(() => {
    if (stays) return;
    const time = duration ?? (isFailure ? answeringTime : readingTime);
    const reading = setTimeout(putAway, time, notice);
    return () => clearTimeout(reading);
  }, [notice, stays, isFailure, duration]);

  return (
    <Alert color={isFailure ? 'red' : 'dark'} style={styles.bar}>
      {isFailure ? (
        <Alert.Icon />
      ) : (
        <CheckRadioCircleCheckboxCheckCheckmarkConfirmFill
          width={24}
          height={24}
          fill={Palette.green[30]}
        />
      )}
      <Alert.Layout>
        <Alert.Layout.BodyText typography="body/s" numberOfLines={6}>
          {strong
            ? text.split(new RegExp(`(${strong.source})`)).map((words, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no other identity
                <Text key={index} typography={index % 2 ? 'label/m' : 'body/s'} color={color}>
                  {words}
                </Text>
              ))
            : text}
        </Alert.Layout.BodyText>
      </Alert.Layout>
      <Pressable
        role="button"
        hitSlop={12}
        onPress={() => {
          putAway(notice);
          retry?.();
        }}
      >
        <Text typography="label/m" color={color}>
          {retry ? tryAgain : dismiss}
        </Text>
      </Pressable>
      {retry && stays && <Alert.CloseButton onPress={() => putAway(notice)} />}
    </Alert>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 16, left: 16, pointerEvents: 'box-none' },
  bar: { alignItems: 'center' },
});
