export const drawWordMark = () => '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 960 240"/>';
export const drawDealerLogo = (_id: number) => drawWordMark();
export const drawPortrait = (_id: number) => drawWordMark();
