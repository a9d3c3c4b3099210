import { useEffect, useState } from 'react';
import { isSaturdayEvening } from './isSaturdayEvening';

export function useSaturdayEvening(): boolean {
  const [isEvening, setIsEvening] = useState(isSaturdayEvening);
  useEffect(() => {
    const timer = setInterval(() => setIsEvening(isSaturdayEvening()), 1000);
    return () => clearInterval(timer);
  }, []);
  return isEvening;
}
