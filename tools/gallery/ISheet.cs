namespace Cangming.Gallery;

/// <summary>A control that is photographed.</summary>
interface ISheet;
