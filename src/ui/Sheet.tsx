import { Modal, StyleSheet, type ModalProps } from 'react-native';
import { FingerGround } from '../platform/fingerGround';

const everyWay = ['portrait', 'portrait-upside-down', 'landscape'] as const;

/** Covers the screen below. An iPhone turns upright for it unless it names the ways in which the phone may be held. */
export const Sheet = ({ children, ...props }: ModalProps) => (
  <Modal animationType="none" supportedOrientations={[...everyWay]} {...props}>
    <FingerGround apart style={styles.whole}>{children}</FingerGround>
  </Modal>
);

const styles = StyleSheet.create({ whole: { flex: 1 } });
