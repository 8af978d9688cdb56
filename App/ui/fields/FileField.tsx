import { useState } from 'react';
import { View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { type FilePayload, pickDocument } from '../../core/pickFile';
import { useTheme } from '../../core/theme/ThemeProvider';
import { Loading } from '../messages/Loading';
import { DateCard } from './DateCard';

export interface FileFieldProps {
  value?: FilePayload | null;
  /** Told the file that was chosen, or null when it was taken back. */
  onChange: (file: FilePayload | null) => void;
  placeholder?: string;
  required?: boolean;
  /** Another file can be chosen only after this one was taken back. */
  isKept?: boolean;
}

/** A field for one document of any type. */
export function FileField({ value, onChange, placeholder = t('add_file'), isKept, required }: FileFieldProps) {
  const { images } = useTheme().theme;
  // A file from a cloud takes its time.
  const [isChoosing, setIsChoosing] = useState(false);
  const pick = async () => {
    if (isKept && value) return;
    setIsChoosing(true);
    try {
      onChange(await pickDocument());
    } catch (reason) {
      // Whoever changes their mind keeps what they had.
      console.log('Error: ', reason);
    }
    setIsChoosing(false);
  };
  return (
    <View>
      <DateCard
        text={value?.name}
        placeholder={placeholder}
        icon={images.addFile}
        onPress={pick}
        onClear={() => onChange(null)}
        clearedName={value?.name}
        required={required}
      />
      {isChoosing && <Loading />}
    </View>
  );
}
