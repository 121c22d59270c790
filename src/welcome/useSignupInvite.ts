/*
 * Runs the invite code field of the sign-up. A code comes from the link or from typing, and it
 * goes to onChange after checkInvite has accepted it; dropping the field sends an empty code
 * instead. Checks are numbered through a shared counter, so an answer that arrives after newer
 * input is ignored.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { checkInvite, normalizeInvite } from '../account/invites';

export interface SignupInviteProps {
  /** The code that came with a family's link, or nothing. */
  linkCode: string;
  applied: string;
  onChange: (code: string) => void;
  /** A code that is typed or under check holds the sign-in back: it could not be added afterwards. */
  onPending: (pending: boolean) => void;
  disabled: boolean;
}

/**
 * Both outcomes become text: an empty string means valid, and a failed check yields a message
 * instead of a rejection.
 */
const problemWith = (code: string) =>
  checkInvite(code).then(
    (valid) => (valid ? '' : 'Check the code or skip.'),
    () => 'Could not check the code. Try again or skip.',
  );

export function useSignupInvite({ linkCode, onChange, onPending }: SignupInviteProps) {
  const [open, setOpen] = useState(Boolean(linkCode));
  const [value, setValue] = useState(linkCode);
  const [message, setMessage] = useState('');
  const [checking, setChecking] = useState(Boolean(linkCode));
  /** Only the latest check may answer. */
  const request = useRef(0);

  const forget = () => {
    request.current += 1;
    setChecking(false);
    setMessage('');
  };

  function ask(code: string) {
    // If check 1 is still running when the text changes, the counter goes to 2, and the answer
    // numbered 1 no longer matches and is dropped.
    const number = (request.current += 1);
    void problemWith(code).then((problem) => {
      if (request.current !== number) return;
      setChecking(false);
      setMessage(problem);
      if (problem) return;
      onChange(code);
      onPending(false);
    });
  }

  function apply() {
    onPending(true);
    setChecking(true);
    setMessage('');
    ask(value);
  }

  function type(text: string) {
    const code = normalizeInvite(text);
    forget();
    // Judged after normalizing, so input that normalizes to nothing does not hold the sign-in
    // back.
    onPending(code !== '');
    setValue(code);
  }

  function drop() {
    forget();
    onPending(false);
    onChange('');
    setValue('');
    setOpen(false);
  }

  const checkLink = useEffectEvent(() => {
    if (linkCode) ask(linkCode);
  });
  useEffect(() => {
    checkLink();
    return () => {
      // An answer for the former link, or one that comes after unmounting, then finds a newer
      // number and sets nothing.
      request.current += 1;
    };
  }, [linkCode]);

  return { open, value, message, checking, type, drop, apply, show: () => setOpen(true) };
}
