import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useMemo } from 'react';
import { listingCreationIdAtom } from '../core/parameterAtoms';
import { currentScreenAtom, getSetVisitedScreenAtom } from '../steps/frame/flowAtoms';
import { headerUIAtom } from '../steps/frame/headerUIAtom';
import { stackNavigationRef } from '../steps/frame/stackNavigationRef';
import { triggerInitialValidationAtom } from '../steps/frame/validationActionsAtom';

interface Props {
  navigation: NonNullable<typeof stackNavigationRef.current>;
  /** The routes of the wizard's stack, the current one last. */
  routes: readonly { name: string }[];
}

/** Keeps the step flow in step with the stack of screens. */
export function NavigationCapture({ navigation, routes }: Props) {
  const draftId = useAtomValue(listingCreationIdAtom);
  const { isSaveEnabled, statusCode } = useAtomValue(headerUIAtom);
  const setCurrentScreen = useSetAtom(currentScreenAtom);
  const setVisited = useSetAtom(getSetVisitedScreenAtom);
  const validate = useSetAtom(triggerInitialValidationAtom);
  const path = routes.map(({ name }) => name).join('/');
  const names = useMemo(() => path.split('/'), [path]);

  useEffect(() => {
    stackNavigationRef.current = navigation;
  }, [navigation]);

  useEffect(() => {
    setCurrentScreen(names.at(-1) ?? '');
    setVisited(names, isSaveEnabled, statusCode);
  }, [names, isSaveEnabled, statusCode, setCurrentScreen, setVisited]);

  useEffect(() => {
    if (!isSaveEnabled || !draftId) return;
    const timer = setTimeout(validate, 0);
    return () => clearTimeout(timer);
  }, [isSaveEnabled, draftId, validate]);

  return null;
}
