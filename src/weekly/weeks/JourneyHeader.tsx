import type { Href } from 'expo-router';
import { Heading } from '../../ui/Heading';
import { IconButton } from '../../ui/IconButton';
import { useClose } from '../../ui/useClose';

interface JourneyHeaderProps {
  title: string;
  subtitle?: string;
  /** Where “Back” leads when the page was opened by its address. */
  fallback?: Href;
}

export function JourneyHeader({ title, subtitle, fallback }: JourneyHeaderProps) {
  const close = useClose(fallback);
  return <Heading title={title} subtitle={subtitle} right={<IconButton name="arrow-back" label="Back" onPress={close} />} />;
}
