/*
 * Fetches SVG text and draws it, with a placeholder while waiting or after a failure. Markup that
 * cannot be drawn is caught later, by the fallback of SvgXml.
 */
import { NOOP } from '@vd/base/constants/defaults';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { EmptyStateImage } from './EmptyStateImage';
import { PicturePlaceholder } from './PicturePlaceholder';

interface RemoteSvgProps {
  address: string;
  style?: StyleProp<ViewStyle>;
}

/** Downloads a drawing once. Another address needs another view. */
export function RemoteSvg({ address, style }: RemoteSvgProps) {
  const [markup, setMarkup] = useState('');
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    // An aborted fetch rejects too, so both handlers look at the signal first; otherwise leaving
    // the view would count as a failure.
    const download = new AbortController();
    fetchMarkup(address, download.signal).then(
      (text) => !download.signal.aborted && setMarkup(text),
      () => !download.signal.aborted && setFailed(true),
    );
    return () => download.abort();
  }, [address]);

  if (!markup) return <PicturePlaceholder hasFailed={hasFailed} style={style} />;
  return (
    <EmptyStateImage style={style}>
      <SvgXml
        xml={markup}
        width="100%"
        height="100%"
        onError={NOOP}
        fallback={<PicturePlaceholder hasFailed />}
      />
    </EmptyStateImage>
  );
}

async function fetchMarkup(address: string, signal: AbortSignal) {
  const reply = await fetch(address, { signal });
  // fetch does not reject on a status such as 404, so that is checked here and ends in the same
  // error as a text that does not begin with the svg tag.
  const text = reply.ok ? await reply.text() : '';
  if (!text.startsWith('<svg')) throw new Error('No drawing');
  return text;
}
