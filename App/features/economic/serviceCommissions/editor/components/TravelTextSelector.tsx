import { View } from 'react-native';
import { t } from '../../../../../core/i18n/Translator';
import { SelectorCard } from '../../../../../ui/fields/SelectorCard';

interface TravelTextSelectorProps {
  /** Like "Soria - Soria, Spain". */
  place?: string | null;
  onPress: () => void;
}

/** The field for the place where a leg starts or ends. */
export function TravelTextSelector({ place, onPress }: TravelTextSelectorProps) {
  const placeholder = t('service_commissions_location_placeholder');
  return (
    <View testID="TravelTextSelector">
      <SelectorCard
        value={place ?? undefined}
        label={place ? placeholder : undefined}
        defaultValue={placeholder}
        numberOfLines={2}
        onPress={onPress}
      />
    </View>
  );
}
