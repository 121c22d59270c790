import { AppText } from '../../ui/AppText';
import { Card } from '../../ui/Card';
import { s } from '../../ui/theme';

export const CompanionSection = () => (
  <Card>
    <AppText style={s.h2}>Learning with Varumi</AppText>
    <AppText style={s.body}>Varumi leads activities and stories. Explore with Rupo and play with Uvi in their own spaces.</AppText>
  </Card>
);
