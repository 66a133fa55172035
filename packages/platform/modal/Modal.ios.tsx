import { createContext, useContext, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { type ModalProps, Modal as SystemModal } from 'react-native';
import { depart } from './departures';
import { Ground } from './Ground';
import { useIsInSight } from './useIsInSight';

const groundContext = createContext({ ground: new Ground(), isStaying: true });

/** A window on a page that is out of sight appears with the page, and must not hold up others. */
const APPEARING_MS = 2000;
/** Nobody tells when a window has gone whose owner is gone as well. */
const FADING_MS = 700;
const VANISHING_MS = 100;

/** Whether it is told of something within a time. Ends at once when it is. */
const isTold = (teller: { current: () => void }, time: number) =>
  new Promise<boolean>((resolve) => {
    teller.current = () => resolve(true);
    setTimeout(() => resolve(false), time);
  });

/**
 * A window above the app. An iPhone never shows one that opens while another one stands in its place,
 * comes or goes. One that closes beneath another stays, empty and in the way of every touch. So windows
 * wait for each other. Like everywhere, it is gone while another screen lies over its own.
 */
export function Modal({ visible = true, onShow, onDismiss, children, ...modal }: ModalProps) {
  const { ground, isStaying } = useContext(groundContext);
  const [ownGround] = useState(() => new Ground());
  const [isShown, setShown] = useState(false);
  const tellShown = useRef(() => {});
  const tellGone = useRef(() => {});
  const isInSight = useIsInSight();
  const isWanted = visible && isStaying && isInSight;
  const goingTime = (modal.animationType ?? 'none') === 'none' ? VANISHING_MS : FADING_MS;

  useLayoutEffect(() => {
    if (!isWanted) return;
    const place = ground.take();
    let isOver = false;
    let coming: Promise<void> | undefined;
    place.turn.then(() => {
      if (!isOver) coming = come();
    });

    async function come() {
      setShown(true);
      if (!(await isTold(tellShown, APPEARING_MS))) place.leave();
    }

    async function go() {
      await coming;
      await ownGround.free;
      setShown(false);
      await isTold(tellGone, goingTime);
      place.leave();
    }
    return () => {
      isOver = true;
      if (coming) depart(go());
      else place.leave();
    };
  }, [isWanted, ground, ownGround, goingTime]);

  return (
    <SystemModal
      {...modal}
      visible={isShown}
      onShow={(event) => {
        tellShown.current();
        onShow?.(event);
      }}
      onDismiss={() => {
        tellGone.current();
        // One that gives way to another screen is still open to its owner.
        if (!visible || isInSight) onDismiss?.();
      }}
    >
      <groundContext.Provider
        value={useMemo(() => ({ ground: ownGround, isStaying: isWanted }), [ownGround, isWanted])}
      >
        {children}
      </groundContext.Provider>
    </SystemModal>
  );
}
