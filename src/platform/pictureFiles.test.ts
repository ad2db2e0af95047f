import { fileForm } from './pictureFiles';

const fromReactNative = (path: string) =>
  jest.requireActual(`react-native/Libraries/Network/${path}`).default;

test('the phone gets the address of each file, and reads its content only as it sends it', async () => {
  Object.assign(globalThis, { FormData: fromReactNative('FormData') });
  const file = { uri: 'file:///cache/Camera/a.jpg', type: 'image/jpeg', name: '1.jpg' };
  const photo = { ...file, base64: 'the same photo' };
  const form = await fileForm({ front: photo, back: undefined });
  expect(fromReactNative('convertRequestBody')(form)).toEqual({
    formData: [
      {
        ...file,
        fieldName: 'front',
        headers: {
          'content-disposition': 'form-data; name="front"; filename="1.jpg"',
          'content-type': 'image/jpeg',
        },
      },
    ],
  });
});
