import { readTable } from './readTable';

/** What is checked, and what a field says when it is wrong. {0} is its name, {1} the value here. */
export const validationRows = readTable(String.raw`
markets | check               | condition                | path                       | value                  | en                                                       | th
        | required            | NotEquals                |                            |                        | {0} is needed.                                           | กรุณาระบุ{0}
        | ifGiven             | IgnoreRestValidationIf   |                            |                        |                                                          |
        | ifPriced            | IgnoreRestValidationIf   | $.price.type.code          | POA                    |                                                          |
        | known               | ValueInData              |                            |                        | Please choose this again.                                | กรุณาเลือกอีกครั้ง
        | positive            | IsSmallerThan            |                            | 1                      | {0} must be at least {1}.                                | {0}ต้องไม่น้อยกว่า {1}
        | landSize            | IsSmallerThan            |                            | 0.01                   | {0} must be at least {1}.                                | {0}ต้องไม่น้อยกว่า {1}
        | priceLength         | MaxLength                |                            | MAX_PRICE_LENGTH       | {0} is too long.                                         | {0}ยาวเกินไป
        | sizeLength          | MaxLength                |                            | MAX_FLOOR_SIZE_LENGTH  | {0} is too long.                                         | {0}ยาวเกินไป
sg      | feeLength           | MaxLength                |                            | MAX_MAINTENANCE_LENGTH | {0} is too long.                                         |
        | rentalKind          | NotEquals                |                            | RENT_UI                | Please choose the type of rental.                        | กรุณาเลือกรูปแบบการเช่า
        | pricePerSize        | MinPricePerSize          |                            |                        | The price is too low for this size. Please check both.   | ราคาต่ำเกินไปสำหรับขนาดนี้ กรุณาตรวจสอบ
sg      | priceSane           | MaxPsf                   | $.sizes.floorArea[0].value | 50000                  | The price must not be above {1}.                         |
my      | priceSane           | MaxPsf                   | $.sizes.floorArea[0].value | 50000                  | The price must not be above {1}.                         |
th      | priceSane           | MaxPsf                   | $.sizes.floorArea[0].value | 5000000                | The price must not be above {1}.                         | ราคาต้องไม่เกิน {1}
sg      | postalCodeForm      | PostalCodeRegex          |                            | ^\d{6}$                | A postal code has six digits.                            |
my th   | postalCodeForm      | PostalCodeRegex          |                            | ^\d{5}$                | A postal code has five digits.                           | รหัสไปรษณีย์มี 5 หลัก
sg      | postalCodeKnown     | PostalCode               |                            |                        | We don't know this postal code. Please check it.         |
my th   | postalCodeKnown     | PostalCode               |                            |                        |                                                          |
sg      | year                | Regex                    |                            | ^[12]\d{3}$            | Please enter a year such as 2015.                        |
        | headlineLength      | MaxLength                |                            | 70                     | The headline must not be longer than {1} characters.     | หัวข้อต้องยาวไม่เกิน {1} ตัวอักษร
sg my   | headlineCase        | HeadlineRegexCapital     |                            | ^(?![A-Z]{6})          | Please don't write words in capitals.                    |
sg my   | headlinePunctuation | HeadlineRegexPunctuation |                            | ^(?!.*[!?.,]{2})       | Please don't repeat punctuation marks.                   |
        | fairHeadline        | RasistWords              |                            | title                  | Please leave out words that discriminate against people. | กรุณาตัดคำที่เลือกปฏิบัติออก
        | descriptionLength   | MaxLength                |                            | 2000                   | The description must not be longer than {1} characters.  | รายละเอียดต้องยาวไม่เกิน {1} ตัวอักษร
        | fairDescription     | RasistWords              |                            | description            | Please leave out words that discriminate against people. | กรุณาตัดคำที่เลือกปฏิบัติออก
`);
