export interface PickedImage {
  /** Can be given to an image view as it is. */
  uri: string;
  width: number;
  height: number;
  fileName: string;
  mimeType: string;
}

export interface PickOptions {
  /** A larger photo is scaled down to fit. */
  maxWidth?: number;
  maxHeight?: number;
}

export interface Picker {
  /** One photo of the player's library; null when the player chose none. */
  pickImage(options?: PickOptions): Promise<PickedImage | null>;
  /** Adds the photo to a multipart form as a file. */
  appendToForm(form: FormData, field: string, image: PickedImage): Promise<void>;
}
