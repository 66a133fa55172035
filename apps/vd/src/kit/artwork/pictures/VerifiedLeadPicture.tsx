import { useId } from 'react';
import { Defs, Image, Pattern, Rect } from 'react-native-svg';
import { illustration } from './illustration';
import { verifiedLeadPng } from './verifiedLeadPng';

function Card() {
  const id = useId();
  return (
    <>
      <Defs>
        <Pattern id={id} patternContentUnits="objectBoundingBox" width={1} height={1}>
          <Image
            href={verifiedLeadPng}
            width={592}
            height={328}
            transform={`scale(${1 / 592} ${1 / 328})`}
          />
        </Pattern>
      </Defs>
      <Rect width={296} height={164} rx={16} fill={`url(#${id})`} />
    </>
  );
}

/** The same message as a packed picture, which fills the card. */
export const VerifiedLeadPicture = illustration(296, 164, <Card />);
