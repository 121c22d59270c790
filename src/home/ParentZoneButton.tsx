import { useState } from 'react';
import { Modal } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import { PreparingScreen } from '../shell/PreparingScreen';
import { HomeDestinationCard } from './HomeDestinationCard';

export function ParentZoneButton({ hi, onGuest }: { hi: boolean; onGuest: () => void }) {
  const { session } = useAccount();
  const [open, setOpen] = useState(false);
  return (
    <>
      <HomeDestinationCard
        variant="parent-zone"
        title="Parent Zone"
        description={hi ? 'Doosre parents ke ideas' : 'Ideas from other families'}
        onPress={() => (session?.access_token ? setOpen(true) : onGuest())}
      />
      <Modal visible={open} animationType="slide" onRequestClose={() => setOpen(false)}>
        <PreparingScreen onBack={() => setOpen(false)} />
      </Modal>
    </>
  );
}
