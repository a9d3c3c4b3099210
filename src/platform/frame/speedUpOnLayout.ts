import { UIManager } from 'react-native';

type Measure = (view: HTMLElement, tell: (...box: number[]) => void) => void;

/**
 * Speeds up `onLayout` in browsers: replaces React Native's `measure` by one that reads a view's position within its parent.
 * The original adds up the positions of all views around it and around its parent, which takes long on a full page.
 */
export function speedUpOnLayout() {
  const toolkit = UIManager as unknown as { measure: Measure };
  const measureOnPage = toolkit.measure;
  toolkit.measure = (view, tell) => {
    const around = view.parentElement;
    if (!around || view.offsetParent !== around) {
      measureOnPage(view, tell);
      return;
    }
    setTimeout(() => {
      if (!view.isConnected) return;
      const { left, top } = view.getBoundingClientRect();
      const x = view.offsetLeft + around.clientLeft - around.scrollLeft;
      const y = view.offsetTop + around.clientTop - around.scrollTop;
      tell(x, y, view.offsetWidth, view.offsetHeight, left, top);
    });
  };
}
