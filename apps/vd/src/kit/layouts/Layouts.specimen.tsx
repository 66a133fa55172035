import { Input } from '@vd/kit/Input';
import { RoundedTag } from '@vd/kit/RoundedTag';
import { ColumnsLayout } from './ColumnsLayout';
import { EmptyStateCommonLayout } from './EmptyStateCommonLayout';
import { FieldLayout } from './FieldLayout';
import { FilterLayout } from './FilterLayout';
import { SelectionRowLayout } from './SelectionRowLayout';
import { WarningReminderLayout } from './WarningReminderLayout';

const tags = ['Boost', 'Zippon', 'Featured agent', 'Auto-repost', 'Lumeno'].map((title) => (
  <RoundedTag key={title} title={title} />
));

export const Columns = () => <ColumnsLayout>{tags}</ColumnsLayout>;
export const LooseColumns = () => (
  <ColumnsLayout numColumns={3} noFlex>
    {tags}
  </ColumnsLayout>
);
export const Field = () => (
  <FieldLayout
    title="Headline"
    subTitle="Buyers read it first"
    requiredInfo="Required"
    infoText="No phone numbers, please"
    rightInfoText="0/70"
  >
    <Input label="Headline" />
  </FieldLayout>
);
export const FieldWithError = () => (
  <FieldLayout title="Headline" error="Write a headline" rightInfoText="0/70">
    <Input label="Headline" />
  </FieldLayout>
);
export const Warning = () => (
  <WarningReminderLayout title="Your <b>120 ad credits</b> expire in <b>5 days</b>. Use them before they are gone." />
);
export const Chosen = () => (
  <>
    <SelectionRowLayout
      items={[
        { title: 'Start date', description: '01 Feb 2026' },
        { title: 'End date', description: '14 Feb 2026' },
      ]}
      addTitle="Edit"
    />
    <SelectionRowLayout title="Monday" addTitle="Add time" isLast />
  </>
);
export const Nothing = () => (
  <EmptyStateCommonLayout
    title="No messages yet"
    description="Buyers who write to you appear here."
    ctaTitle="Promote a listing"
  />
);
export const Filter = () => (
  <FilterLayout title="Listing type">
    <SelectionRowLayout title="Sale" isLast />
  </FilterLayout>
);
