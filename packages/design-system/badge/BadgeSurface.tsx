import { Surface, type SurfacePressableProps, type SurfaceProps } from '@tessel/surface';
import { useTessel } from '@tessel/theme';

export type BadgeSurfaceProps = SurfaceProps &
  Pick<SurfacePressableProps, 'onPress' | 'onLongPress'>;

/** A badge that does nothing when pressed is no stop for keyboards and leaves the press to its row. */
export function BadgeSurface({ onPress, onLongPress, ...props }: BadgeSurfaceProps) {
  const surface = { borderRadius: useTessel().badgeBorderRadius(), ...props };
  return onPress || onLongPress ? (
    <Surface.Pressable {...surface} onPress={onPress} onLongPress={onLongPress} />
  ) : (
    <Surface {...surface} />
  );
}
