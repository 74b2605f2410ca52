using System.Numerics;

namespace Fenholt.Engine;

/// <param name="Pixel">The position on the screen, from its lower left corner.</param>
/// <param name="Point">The position in the coordinates of what is under the pointer: those of the screen canvases or of the world.</param>
/// <param name="Move">The movement in those coordinates since the last frame.</param>
/// <param name="Wheel">Notches of the wheel, positive away from the player.</param>
public readonly record struct PointerEvent(Vector2 Pixel, Vector2 Point, Vector2 Move, float Wheel);

// Each event goes to the element under the pointer or, if that does not handle it, to the nearest one above that does.

public interface IPointerEnter { void OnPointerEnter(PointerEvent pointer); }

public interface IPointerExit { void OnPointerExit(PointerEvent pointer); }

public interface IPointerDown { void OnPointerDown(PointerEvent pointer); }

/// <summary>Sent to the object that received the press, wherever the pointer is by then.</summary>
public interface IPointerUp { void OnPointerUp(PointerEvent pointer); }

/// <summary>Sent after a press and release on the same object without a drag.</summary>
public interface IPointerClick { void OnPointerClick(PointerEvent pointer); }

public interface IPointerScroll { void OnPointerScroll(PointerEvent pointer); }

/// <summary>Sent when the pointer has moved a little since the press.</summary>
public interface IPointerDrag
{
    void OnDragBegin(PointerEvent pointer) { }
    void OnDrag(PointerEvent pointer);
    void OnDragEnd(PointerEvent pointer) { }
}

/// <summary>Sent when a dragged object is released over this one.</summary>
public interface IPointerDrop { void OnPointerDrop(SceneObject dragged, PointerEvent pointer); }

/// <summary>
/// Lets an object of the world receive pointer events, through a collider on the same object. Interface elements in front of it
/// take precedence.
/// </summary>
public sealed class WorldTarget : Component, IPointerClick
{
    public readonly SceneEvent onClick = [];

    public void OnPointerClick(PointerEvent pointer) => onClick.Invoke();

    internal bool IsUnder(Vector2 point) =>
        Object.Get<Collider>() is { IsPresent: true } collider && collider.Bounds.Contains(new Vector3(point, 0));

    internal bool IsBefore(WorldTarget? other)
    {
        if (other is null) return true;
        var (own, its) = (Object.GetBelow<Renderer>(), other.Object.GetBelow<Renderer>());
        if (own is null || its is null) return own is not null;
        return own.Major > its.Major || own.Major == its.Major && own.Minor > its.Minor;
    }

    internal override void JoinSystem(World world) => world.Interface.Add(this);
    internal override void LeaveSystem(World world) => world.Interface.Remove(this);
}
