using System.Numerics;

namespace Fenholt.Engine;

/// <param name="Pixel">On the screen, from its lower left corner.</param>
/// <param name="Point">In the space of what is under it: the one that all screen canvases share, or the world.</param>
/// <param name="Move">The way in that space since the last frame.</param>
/// <param name="Wheel">Notches turned away from the player.</param>
public readonly record struct PointerEvent(Vector2 Pixel, Vector2 Point, Vector2 Move, float Wheel);

// Each is looked for on the element under the pointer and then on those above it, until an object has one.

public interface IPointerEnter { void OnPointerEnter(PointerEvent pointer); }

public interface IPointerExit { void OnPointerExit(PointerEvent pointer); }

public interface IPointerDown { void OnPointerDown(PointerEvent pointer); }

/// <summary>Told to whoever heard of the press, wherever the pointer is by then.</summary>
public interface IPointerUp { void OnPointerUp(PointerEvent pointer); }

/// <summary>Pressed and released on the same object, and not dragged in between.</summary>
public interface IPointerClick { void OnPointerClick(PointerEvent pointer); }

public interface IPointerScroll { void OnPointerScroll(PointerEvent pointer); }

/// <summary>Pulled along by the pointer once that has moved a little way since the press.</summary>
public interface IPointerDrag
{
    void OnDragBegin(PointerEvent pointer) { }
    void OnDrag(PointerEvent pointer);
    void OnDragEnd(PointerEvent pointer) { }
}

/// <summary>Told when something that was dragged is let go over it.</summary>
public interface IPointerDrop { void OnPointerDrop(SceneObject dragged, PointerEvent pointer); }

/// <summary>
/// Lets the pointer reach an object of the world, through a collider on the same object.
/// Elements of the interface before it keep the pointer to themselves.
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
