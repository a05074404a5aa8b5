package app.velmo.tavik;

import android.content.Context;
import android.content.SharedPreferences;
import android.graphics.Bitmap;
import android.graphics.BitmapFactory;
import android.view.View;
import android.view.ViewGroup;
import com.getcapacitor.Logger;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;
import java.io.IOException;
import java.io.InputStream;

/** Shows the page's first picture, the cat, until the page itself does. */
@CapacitorPlugin(name = "LaunchCover")
public class LaunchCover extends Plugin {

    /** In ms. A page that takes longer may have an error to show. */
    private static final long LONGEST = 5000;

    private static final String FIRST_CAT = "velmo";

    private View cover;

    @Override
    public void load() {
        String cat = memory().getString("cat", FIRST_CAT);
        boolean scene = FIRST_CAT.equals(cat);
        String picture = scene ? "intro/velmo.jpg" : "velmo/" + cat + "/vm_idle.webp";
        try (InputStream file = getContext().getAssets().open("public/img/" + picture)) {
            Bitmap bitmap = BitmapFactory.decodeStream(file);
            if (bitmap != null) show(new CatView(getContext(), bitmap, scene));
        } catch (IOException e) {
            Logger.error("No launch cover", e);
        }
    }

    private void show(View view) {
        ViewGroup screen = (ViewGroup) getBridge().getWebView().getParent();
        screen.addView(view, ViewGroup.LayoutParams.MATCH_PARENT, ViewGroup.LayoutParams.MATCH_PARENT);
        view.postDelayed(this::lift, LONGEST);
        cover = view;
    }

    private void lift() {
        if (cover == null) return;
        ((ViewGroup) cover.getParent()).removeView(cover);
        cover = null;
    }

    @PluginMethod
    public void hide(PluginCall call) {
        getActivity().runOnUiThread(this::lift);
        call.resolve();
    }

    /** For the next launch. */
    @PluginMethod
    public void setCat(PluginCall call) {
        memory().edit().putString("cat", call.getString("cat", FIRST_CAT)).apply();
        call.resolve();
    }

    private SharedPreferences memory() {
        return getContext().getSharedPreferences("LaunchCover", Context.MODE_PRIVATE);
    }
}
