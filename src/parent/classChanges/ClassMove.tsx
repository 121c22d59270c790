/*
 * Two lines of text about a class-change request, shared by the parent's view and the
 * administrator's.
 */
import type { ClassChangeRequest } from '../../account/classChanges';
import { classLabel } from '../../content/classes';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { s } from '../../ui/theme';

/**
 * Indian date style, in the time zone of the device.
 */
const dateAndTime = (moment: string) => new Date(moment).toLocaleString('en-IN', { dateStyle: 'medium', timeStyle: 'short' });

/** From which class a child would go to which. */
export const ClassMove = ({ request }: { request: ClassChangeRequest }) => (
  <AppText translate={false} style={s.label}>
    {`${classLabel(request.previous_class)} → ${classLabel(request.requested_class)}`}
  </AppText>
);

/**
 * Only the words are translated. The date is joined on afterwards, so AppText must not translate
 * the whole again.
 */
export function ReviewBy({ request }: { request: ClassChangeRequest }) {
  const { translate } = useAppLanguage();
  return (
    <AppText translate={false} style={s.small}>
      {`${translate('Review by')} ${dateAndTime(request.due_at)}`}
    </AppText>
  );
}
