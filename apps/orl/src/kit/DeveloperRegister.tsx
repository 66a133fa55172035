import { Application } from '@orl/base/application/Application';
import { useDev } from '@orl/base/dev/useDev';
import { Fonts } from '@orl/base/theme/Fonts';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { type PropsWithChildren, useState } from 'react';

/** So many taps open the drawer of the developers. */
const unlockNumber = 7;

/** What looks like any text lets developers in, in builds of the team. */
export const DeveloperRegister = ({ children }: PropsWithChildren) =>
  Application.isInternal ? <Counter>{children}</Counter> : children;

function Counter({ children }: PropsWithChildren) {
  const { registered, register } = useDev();
  const [count, setCount] = useState(0);
  const left = unlockNumber - count;

  function tap() {
    if (!registered) setCount(left === 1 ? 0 : count + 1);
    if (registered || left === 1) register();
  }

  return (
    <>
      <Touchable onPress={tap}>{children}</Touchable>
      {left < 5 && (
        <Text style={Fonts.subtitle2}>
          {`You are now ${left} ${left === 1 ? 'step' : 'steps'} away from begin a developer.`}
        </Text>
      )}
    </>
  );
}
