import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { CircleButton, FormInput } from '@/ui';

const CODE_LENGTH = 6;

interface CodeFieldProps {
  /** A code is being checked. */
  isBusy: boolean;
  onSubmit: (code: string) => void;
  onChange?: (code: string) => void;
}

/** Takes a code of six digits. The first complete one is sent automatically, later ones with the arrow button. */
export function CodeField({ isBusy, onSubmit, onChange }: CodeFieldProps) {
  const [code, setCode] = useState('');
  const wasSentAutomatically = useRef(false);
  const isComplete = code.length === CODE_LENGTH;

  const handleChange = (typed: string) => {
    // Codes are often pasted with a space in the middle.
    const next = typed.replace(/\D/g, '').slice(0, CODE_LENGTH);
    setCode(next);
    onChange?.(next);
    if (next.length < CODE_LENGTH || wasSentAutomatically.current) return;
    wasSentAutomatically.current = true;
    onSubmit(next);
  };
  const handleSubmit = () => {
    if (isComplete && !isBusy) onSubmit(code);
  };
  return (
    <View style={styles.row}>
      <FormInput
        autoFocus
        value={code}
        onChangeText={handleChange}
        onSubmitEditing={handleSubmit}
        blurOnSubmit={false}
        inputMode="numeric"
        autoComplete="one-time-code"
        aria-label={i18n.t('InputCertificationNumber')}
        containerStyle={styles.field}
      />
      <CircleButton isBusy={isBusy} active={isComplete} onPress={handleSubmit} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  field: {
    width: 200,
    borderRadius: 20,
    fontSize: 22,
    lineHeight: 26,
    letterSpacing: 8,
    fontWeight: 'bold',
    textAlign: 'center',
  },
});
