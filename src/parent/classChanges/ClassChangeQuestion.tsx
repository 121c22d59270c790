/*
 * Words the question that stands between a button and a class change that erases learning data.
 * Parent and administrator read the same two paragraphs on what is lost and what stays.
 */
import { QuestionSheet } from '../../ui/QuestionSheet';

const erased =
  'When an admin approves this change, saved learning progress, attempts and practice explicitly attributed to your child’s previous class will be permanently erased. Unattributed history and shared reading are retained. They’ll start fresh in the new class.';
const kept = 'Your account, stories and companion choices will stay with you.';
/**
 * Only for the parent: an administrator who approves has nothing to wait for.
 */
const wait = 'We’ll review your request within 12 hours. Your child can keep learning in their current class while you wait.';

/**
 * Everything but admin goes on to the sheet unchanged, so these names must match the props of
 * QuestionSheet.
 */
interface ClassChangeQuestionProps {
  admin?: boolean;
  working: boolean;
  error: string | null;
  onKeep: () => void;
  onGo: () => void;
}

/** Says what a new class resets, before a parent asks for it and before an administrator allows it. */
export const ClassChangeQuestion = ({ admin = false, ...question }: ClassChangeQuestionProps) => (
  <QuestionSheet
    {...question}
    long
    title={admin ? 'Approve this fresh start?' : 'Ready to request a new class?'}
    body={admin ? [erased, kept] : [erased, kept, wait]}
    go={admin ? 'Approve & reset previous learning data' : 'I understand — request class change'}
    keep="Keep the current class"
  />
);
