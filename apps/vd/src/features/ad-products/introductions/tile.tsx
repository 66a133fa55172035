import { DefaultTheme } from '@vd/base/theme/DefaultTheme';
import { Lines } from '@vd/kit/artwork/Lines';
import { illustration } from '@vd/kit/artwork/pictures/illustration';
import { BLUSH, GREEN, GREY, INK, MIST, RED, TEAL } from '@vd/kit/artwork/pictures/scenery';
import type { ReactNode } from 'react';
import { Circle, ClipPath, Defs, G, Path, Rect, Text } from 'react-native-svg';

/** The width of a listing among the results of a search, in these drawings. */
export const TILE_WIDTH = 337;

/** A part of a listing, as high as it says. Parts lie below each other. */
interface Block {
  height: number;
  shapes: ReactNode;
}

const line = (path: string, stroke = GREY, strokeWidth = 7) => (
  <Lines d={path} stroke={stroke} strokeWidth={strokeWidth} />
);

const words = { fontFamily: DefaultTheme.text.bodyBold2.fontFamily, fill: INK };

const scene = (width: number, height: number) => {
  const floor = height - 16;
  const middle = width / 2;
  return (
    <>
      <Rect width={width} height={height} fill="#DFF2F2" />
      <Rect y={floor} width={width} height={16} fill="#CFE8D6" />
      <Path d={`M${middle - 34} ${floor}V${floor - 40}H${middle + 34}V${floor}z`} fill="#fff" />
      <Path
        d={`M${middle - 44} ${floor - 38}L${middle} ${floor - 74} ${middle + 44} ${floor - 38}z`}
        fill={RED}
      />
      <Path d={`M${middle - 8} ${floor}V${floor - 24}H${middle + 8}V${floor}z`} fill={GREY} />
    </>
  );
};

export const photo = (height: number): Block => ({ height, shapes: scene(TILE_WIDTH, height) });

/** Photos that a buyer can leaf through. */
export const carousel = (height: number): Block => ({
  height,
  shapes: (
    <>
      {scene(TILE_WIDTH, height)}
      {[20, TILE_WIDTH - 20].map((x) => (
        <Circle key={x} cx={x} cy={height / 2} r={13} fill="#fff" />
      ))}
      {line(`M23 ${height / 2 - 5}L18 ${height / 2} 23 ${height / 2 + 5}`, INK, 3)}
      {line(`M314 ${height / 2 - 5}L319 ${height / 2} 314 ${height / 2 + 5}`, INK, 3)}
      {line(`M144 ${height - 8}h0M160 ${height - 8}h0M176 ${height - 8}h0`, '#fff', 8)}
    </>
  ),
});

/** The words with which an agent sells the home. */
export const headline: Block = {
  height: 40,
  shapes: (
    <>
      <Rect width={TILE_WIDTH} height={40} fill={BLUSH} />
      {line('M16 20H236', RED)}
    </>
  ),
};

export const price = (amount: string): Block => ({
  height: 38,
  shapes: (
    <Text x={16} y={28} fontSize={20} {...words}>
      {amount}
    </Text>
  ),
});

export const details = (rows: number): Block => ({
  height: rows * 22 + 8,
  shapes: Array.from({ length: rows }, (_, row) => row * 22 + 14).map((y, row) => (
    <G key={y}>{line(`M16 ${y}H${row % 2 ? 180 : 280}`)}</G>
  )),
});

export const portrait = (x: number, y: number, radius: number) => (
  <G transform={`translate(${x} ${y}) scale(${radius / 20})`}>
    <Circle r={20} fill={MIST} />
    <Path d="M-13 15A14 14 0 0 1 13 15A20 20 0 0 1-13 15z" fill={TEAL} />
    <Circle cy={-5} r={8} fill="#E8B890" />
  </G>
);

/** Who to ask, and the button that does. */
export const agent: Block = {
  height: 64,
  shapes: (
    <>
      {portrait(40, 32, 22)}
      {line('M76 26H150', INK)}
      {line('M76 42H128')}
      <Rect x={211} y={14} width={110} height={36} rx={18} fill={GREEN} />
      {line('M244 28H288M244 37H272', '#fff', 5)}
    </>
  ),
};

/** A plain listing of a results page on a large screen: a photo beside a few lines. */
export const row = (amount: string): Block => ({
  height: 134,
  shapes: (
    <>
      <G transform="translate(12 14)">{scene(120, 106)}</G>
      <Text x={148} y={34} fontSize={18} {...words}>
        {amount}
      </Text>
      {line('M150 56H300M150 78H260M150 100H220')}
    </>
  ),
});

const draw = (blocks: readonly Block[]) => {
  let top = 0;
  return blocks.map(({ height, shapes }, place) => {
    const y = top;
    top += height;
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: the drawing never changes
      <G key={place} transform={`translate(0 ${y})`}>
        {shapes}
      </G>
    );
  });
};

/** A picture of a listing as buyers find it. A product gives it a coloured border. */
export const tile = (height: number, blocks: readonly Block[], border = MIST) =>
  illustration(
    TILE_WIDTH,
    height,
    <>
      <Defs>
        <ClipPath id={`tile-${height}`}>
          <Rect width={TILE_WIDTH} height={height} rx={10} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#tile-${height})`}>
        <Rect width={TILE_WIDTH} height={height} fill="#fff" />
        {draw(blocks)}
      </G>
      <Rect
        x={1.5}
        y={1.5}
        width={TILE_WIDTH - 3}
        height={height - 3}
        rx={9}
        fill="none"
        stroke={border}
        strokeWidth={3}
      />
    </>,
  );

/** Listings below each other, the first one above all others. */
export const topOfResults = tile(
  190,
  [0, 1, 2].map((place) => ({
    height: 62,
    shapes: (
      <>
        <Rect
          x={12}
          y={8}
          width={313}
          height={50}
          rx={6}
          fill={place === 0 ? BLUSH : '#fff'}
          stroke={place === 0 ? RED : MIST}
          strokeWidth={2}
        />
        <Rect x={20} y={15} width={48} height={36} rx={4} fill={place === 0 ? RED : MIST} />
        {line('M84 26H280M84 42H200', place === 0 ? RED : GREY)}
      </>
    ),
  })),
);
