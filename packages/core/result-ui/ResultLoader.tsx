import type { Result } from '@core/result';
import { type Atom, useAtomValue } from 'jotai';
import {
  type ComponentType,
  createElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
} from 'react';
import { type FailureProps, ResultFailure } from './ResultFailure';
import { ResultLoadingIndicator } from './ResultLoadingIndicator';
import { reasonOf } from './reasonOf';

type Part = ReactElement | ComponentType;

interface Props {
  atom: Atom<Result | undefined>;
  children?: ReactNode;
  onRetry?: () => void;
  /** Stands above the loading and the failure view. */
  HeaderComponent?: Part;
  LoadingComponent?: Part;
  FailureComponent?: ComponentType<FailureProps>;
  /** The reason for a failure that is neither a lost connection nor a block. */
  extraErrorReason?: (exception: unknown) => string | undefined;
}

const elementOf = (part?: Part) =>
  part && (isValidElement(part) ? part : createElement(part as ComponentType));

/** Shows its children once the result of a use case is there. */
export function ResultLoader({
  atom,
  children,
  onRetry,
  HeaderComponent,
  LoadingComponent = ResultLoadingIndicator,
  FailureComponent = ResultFailure,
  extraErrorReason,
}: Props) {
  const result = useAtomValue(atom);

  if (result?.status === 'loading') {
    return (
      <>
        {elementOf(HeaderComponent)}
        {elementOf(LoadingComponent)}
      </>
    );
  }
  if (result?.status === 'failure') {
    return (
      <>
        {elementOf(HeaderComponent)}
        <FailureComponent
          exception={result.exception}
          reason={reasonOf(result.exception, extraErrorReason)}
          retry={() => onRetry?.()}
        />
      </>
    );
  }
  return children;
}
