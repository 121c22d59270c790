import { Modal, type ModalProps } from 'react-native';

const everyWay = ['portrait', 'portrait-upside-down', 'landscape'] as const;

/** Covers the screen below. An iPhone turns upright for it unless it names the ways in which the phone may be held. */
export const Sheet = (props: ModalProps) => <Modal animationType="none" supportedOrientations={[...everyWay]} {...props} />;
