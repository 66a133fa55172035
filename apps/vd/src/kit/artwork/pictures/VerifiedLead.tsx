import { Circle, G, Path, Rect } from 'react-native-svg';
import { Lines } from '../Lines';
import { illustration } from './illustration';
import { badge, GREEN, GREY, INK } from './scenery';

const jacket = 'M44 164V140A30 30 0 0 1 74 110H114A30 30 0 0 1 144 140V164z';

/** Somebody whose contact details have been checked. */
export const VerifiedLead = illustration(
  296,
  164,
  <>
    <Rect width={296} height={164} rx={16} fill="#DFF2F2" />
    <Path d={jacket} fill="#999" fillOpacity={0.55} />
    <Path
      d="M57 118V164H66V112zM78 110V164H87V110zM101 110V164H110V110zM122 112V164H131V118z"
      fill="#999"
    />
    <Path d="M82 94H106V112L94 124 82 112z" fill="#F0B57F" />
    <Path d="M80 106L94 124 84 134 70 112zM108 106L94 124 104 134 118 112z" fill="#fff" />
    <Circle cx={94} cy={70} r={27} fill="#F7BA82" />
    <Path d="M66 72A28 28 0 0 1 122 70C112 70 104 64 100 54C94 64 80 72 66 72z" fill={INK} />
    <Lines d="M84 80h0M104 80h0M88 88A8 8 0 0 0 100 88" stroke={INK} strokeWidth={3} />
    <G transform="translate(160 34)">
      <Path
        d="M10 0H100A10 10 0 0 1 110 10V66A10 10 0 0 1 100 76H18L0 90V10A10 10 0 0 1 10 0z"
        fill="#fff"
      />
      <Lines d="M18 22H70M18 38H92M18 54H60" stroke={GREY} strokeWidth={6} />
    </G>
    {badge(262, 110, 'check', GREEN)}
  </>,
);
