import { readTable } from './readTable';

/** What the fields are called, and what else they say: a hint, or what their button does. */
export const fieldTexts = readTable(`
field                     | en                                                                | th                                       | hint en                                     | hint th
lc_v3_toggle_view         | Try the new way to create a listing                               | ลองสร้างประกาศแบบใหม่                      |                                             |
location                  | Property                                                          | โครงการ                                  | Search for a project, street or postal code | ค้นหาชื่อโครงการหรือที่อยู่
propertyTypeGroup         | Kind of property                                                  | ประเภทอสังหาฯ                             |                                             |
propertyType              | Type of property                                                  | ชนิดของอสังหาฯ                             |                                             |
existingPostalCode        | Address                                                           | ที่อยู่                                      |                                             |
postalCode                | Postal code                                                       | รหัสไปรษณีย์                                |                                             |
propertyName              | Name of the property                                              | ชื่อโครงการ                                |                                             |
streetName                | Street                                                            | ถนน                                      |                                             |
region                    | Region                                                            | จังหวัด                                    |                                             |
district                  | District                                                          | เขต/อำเภอ                                |                                             |
area                      | Area                                                              | แขวง/ตำบล                                |                                             |
hdbEstate                 | HDB estate                                                        |                                          |                                             |
top                       | Year of completion                                                |                                          |                                             |
tenureResidential         | Tenure                                                            | กรรมสิทธิ์                                  |                                             |
tenureCommercial          | Tenure                                                            | กรรมสิทธิ์                                  |                                             |
facilitiesResidential     | Facilities                                                        |                                          |                                             |
facilitiesResidentialMore | More facilities                                                   |                                          |                                             |
listing_type              | What would you like to do?                                        | คุณต้องการทำอะไร                           |                                             |
listing_type_commercial   | What would you like to do?                                        | คุณต้องการทำอะไร                           |                                             |
price_group               | Price                                                             | ราคา                                     |                                             |
price_group.priceType     | Kind of price                                                     | รูปแบบราคา                                |                                             |
price_group.price         | Price                                                             | ราคา                                     |                                             |
bedrooms                  | Bedrooms                                                          | ห้องนอน                                   |                                             |
bathrooms                 | Bathrooms                                                         | ห้องน้ำ                                    |                                             |
maidrooms                 | Maid rooms                                                        | ห้องแม่บ้าน                                 | Select maid rooms                           | เลือกจำนวนห้องแม่บ้าน
floor_area                | Floor size                                                        | พื้นที่ใช้สอย                                 |                                             |
dimensions                | Length and width                                                  | ความยาวและความกว้าง                       |                                             |
dimensions.length         | Length (m)                                                        | ความยาว (ม.)                             |                                             |
dimensions.width          | Width (m)                                                         | ความกว้าง (ม.)                            |                                             |
land_area_v1              | Land                                                              | ที่ดิน                                      |                                             |
land_area_v1.landArea     | Land size                                                         | ขนาดที่ดิน                                  |                                             |
land_area_v1.storeys      | Storeys                                                           | จำนวนชั้น                                  |                                             |
unit_number               | Unit number                                                       |                                          |                                             |
unit_number.floor         | Floor                                                             |                                          |                                             |
unit_number.unit          | Unit                                                              |                                          |                                             |
floor                     | Floor                                                             | ชั้นที่                                      |                                             |
floorLevel                | Floor level                                                       | ระดับชั้น                                   |                                             |
furnishing                | Furnishing                                                        | การตกแต่ง                                 |                                             |
facing                    | Facing                                                            | ทิศที่หันหน้าไป                               |                                             |
unitType                  | Type of unit                                                      |                                          |                                             |
titleType                 | Type of title                                                     |                                          |                                             |
bumiLot                   | Bumi lot                                                          |                                          |                                             |
maintenance               | Maintenance fee a month                                           |                                          |                                             |
sellerResidency           | Residency of the seller                                           |                                          |                                             |
sellerEthnic              | Ethnic group of the seller                                        |                                          |                                             |
leaseTerm                 | Lease term                                                        | ระยะเวลาเช่า                              |                                             |
airConditioning           | Air conditioning                                                  |                                          |                                             |
electricity               | Electricity supply (amperes)                                      |                                          |                                             |
floorLoading              | Floor loading (kN/m²)                                             |                                          |                                             |
highCeiling               | High ceiling                                                      |                                          |                                             |
ceilingHeight             | Height of the ceiling (m)                                         |                                          |                                             |
ramp                      | Ramp                                                              |                                          |                                             |
availability              | When is it available?                                             | พร้อมเข้าอยู่เมื่อไร                           |                                             |
availableFrom             | Available from                                                    | พร้อมเข้าอยู่ตั้งแต่                            |                                             |
livetour                  | Live viewing                                                      | ชมผ่านวิดีโอคอล                             |                                             |
unit_features             | Features                                                          | จุดเด่นของยูนิต                              |                                             |
diversity_tag             | Everyone is welcome, whatever their race, religion or nationality | ยินดีต้อนรับทุกคน ไม่จำกัดเชื้อชาติ ศาสนา หรือสัญชาติ |                                             |
headline                  | Headline                                                          | หัวข้อประกาศ                               | Say in a few words what is special          | บอกจุดเด่นสั้น ๆ
description               | Description                                                       | รายละเอียด                                | Describe the property and what is near it   | อธิบายอสังหาฯ และสิ่งที่อยู่ใกล้เคียง
photos                    | Photos                                                            | รูปภาพ                                    | Add photos                                  | เพิ่มรูปภาพ
floorplans                | Floor plans                                                       | แปลนห้อง                                  | Add floor plans                             | เพิ่มแปลนห้อง
videos                    | Videos                                                            | วิดีโอ                                     | Add a video                                 | เพิ่มวิดีโอ
virtualTours              | Virtual tours                                                     | ทัวร์เสมือนจริง                              | Add a virtual tour                          | เพิ่มทัวร์เสมือนจริง
`);
