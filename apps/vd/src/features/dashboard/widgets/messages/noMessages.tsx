import { openLink } from '@vd/base/navigation/openLink';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import { EmptyStateCommonLayout } from '@vd/kit/layouts/EmptyStateCommonLayout';

type Data = Record<'no_message_title' | 'no_message_description' | 'cta_title' | 'cta', string>;

/** What an agent without messages reads, and can do. */
const NoMessages = ({ id, data = {} }: WidgetProps<Data>) => (
  <EmptyStateCommonLayout
    id={id}
    title={data.no_message_title ?? ''}
    description={data.no_message_description}
    ctaTitle={data.cta_title}
    onPress={() => openLink(data.cta ?? '')}
  />
);

export const MessageCountsNoMessageSG = ({ data }: WidgetProps<Data>) => (
  <NoMessages id="message-counts-no-message-sg" data={data} />
);

export const MessageCountsNoMessageMYID = ({ data }: WidgetProps<Data>) => (
  <NoMessages id="message-counts-no-message-myid" data={data} />
);

/** The description stands alone. */
export const MessageCountsNoActiveListing = ({ data = {} }: WidgetProps<Data>) => (
  <NoMessages
    id="message-counts-no-active-listing"
    data={{ ...data, no_message_title: data.no_message_description, no_message_description: '' }}
  />
);

export const MessageCountsNoMessageTH = ({ data = {} }: WidgetProps<Data>) => (
  <NoMessages
    id="message-counts-no-message-id"
    data={{ no_message_title: data.no_message_title }}
  />
);
