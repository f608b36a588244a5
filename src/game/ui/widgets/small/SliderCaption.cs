/*
 * Keeps a text in step with a slider. Setting bindSlider moves the ValueChanged handler from the
 * old slider to the new one; that change, later value changes and attachment to the visual tree
 * all lead to RefreshText, which subclasses supply.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Cangming.Game.UI;

/// <summary>A text that follows a slider.</summary>
public abstract class SliderCaption : RichText
{
    public static readonly StyledProperty<Slider?> bindSliderProperty = AvaloniaProperty.Register<SliderCaption, Slider?>(nameof(bindSlider));

    /// <summary>In a view's layout, its name.</summary>
    [ResolveByName]
    public Slider? bindSlider
    {
        get => GetValue(bindSliderProperty);
        set => SetValue(bindSliderProperty, value);
    }

    /// <summary>
    /// Also runs while bindSlider is null, so overrides must check it.
    /// </summary>
    public abstract void RefreshText();

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        // Picks up subclass settings such as stringFormat, whose plain setters refresh nothing,
        // when they were assigned after the slider.
        RefreshText();
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == bindSliderProperty)
        {
            change.GetOldValue<Slider?>()?.ValueChanged -= OnValueChanged;
            bindSlider?.ValueChanged += OnValueChanged;
            RefreshText();
        }
    }

    private void OnValueChanged(object? sender, RangeBaseValueChangedEventArgs e) => RefreshText();
}
