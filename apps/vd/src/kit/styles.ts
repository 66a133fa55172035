import { styleGroups } from '@vd/shell/theme/styleGroups';
import type { StylePieces } from '@vd/shell/theme/stylePieces';

/** The looks of the kit's controls that no screen has a say in. */
export const kitStyles = ({ colors, text, icon, ...box }: StylePieces) =>
  styleGroups({
    input: {
      container: { ...box.field, ...box.row, minHeight: 56, backgroundColor: colors.card },
      errorContainer: { borderColor: colors.negative },
      disabledContainer: { borderColor: colors.border, backgroundColor: colors.backgroundMuted },
      label: { ...text.caption, position: 'absolute', top: 7, left: 12, right: 12 },
      // Over the whole field, so that a touch anywhere in it begins to write.
      text: {
        ...text.bodyRegular1,
        flex: 1,
        alignSelf: 'stretch',
        marginLeft: -12,
        paddingHorizontal: 12,
        paddingTop: 24,
        paddingBottom: 6,
        textAlignVertical: 'top',
      },
      textAlone: { paddingTop: 16, paddingBottom: 14 },
      placeholder: colors.textThird,
      tint: colors.primary,
      errorText: { marginTop: 4, color: colors.negative },
      accessoryContainer: { marginRight: -12 },
      accessoryIconStyle: { ...icon(22, colors.textThird), padding: 12 },
    },
    switchToggle: {
      disabled: { opacity: 0.5 },
      track: {
        padding: 2,
        borderRadius: 20,
        backgroundColor: colors.silverChalice,
        transitionProperty: 'backgroundColor',
        transitionDuration: 150,
      },
      activeTrack: { backgroundColor: colors.emeraldGreen },
      thumb: {
        ...box.middle,
        backgroundColor: colors.white,
        transitionProperty: 'transform',
        transitionDuration: 150,
      },
    },
    creditStatusChip: {
      container: box.tag,
      text: { color: colors.white },
    },
    calendarDay: {
      disc: { ...box.middle, width: 40, height: 40, alignSelf: 'center' },
      ring: { borderWidth: 1, borderRadius: 20, borderColor: colors.primary },
      roundStart: { borderTopLeftRadius: 20, borderBottomLeftRadius: 20 },
      roundEnd: { borderTopRightRadius: 20, borderBottomRightRadius: 20 },
    },
    messageBox: {
      container: {
        ...box.card,
        flexDirection: 'row',
        gap: 8,
        borderColor: colors.warning,
        backgroundColor: colors.warningMuted,
      },
      icon: icon(20, colors.warning),
      content: { flex: 1, gap: 4 },
    },
    notificationAlert: {
      container: {
        ...box.raised,
        flexDirection: 'row',
        gap: 12,
        padding: 16,
        borderRadius: 8,
        backgroundColor: colors.mineShaft,
      },
      arrow: {
        position: 'absolute',
        width: 14,
        height: 14,
        backgroundColor: colors.mineShaft,
        transform: [{ rotate: '45deg' }],
      },
      up: { top: -6 },
      down: { bottom: -6 },
      middle: { left: '50%' },
      content: { flex: 1, gap: 4 },
      text: { color: colors.white },
      button: { alignSelf: 'flex-start', marginLeft: -12 },
      buttonTitle: { color: colors.grandis },
      closeIcon: icon(18, colors.white),
    },
    stepper: {
      container: { ...box.row, minHeight: 56 },
      titles: { flex: 1, marginRight: 8 },
      button: { padding: 10 },
      icon: icon(28, colors.primary),
      disabledIcon: { color: colors.textDisable },
      value: { minWidth: 48, textAlign: 'center' },
      inputContainer: { ...box.row, justifyContent: 'center', gap: 8 },
      input: { ...box.field, ...text.h3, width: 96, textAlign: 'center' },
      errorInput: { borderColor: colors.negative },
      errorText: { marginTop: 4, textAlign: 'center', color: colors.negative },
    },
  });
