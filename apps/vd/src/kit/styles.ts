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
  });
